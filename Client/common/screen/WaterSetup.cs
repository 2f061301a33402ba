/*
 * Decides by processor and device model whether materials need adapting, and on such devices
 * changes the water's material once, when its component is created. Elsewhere the material is left
 * alone.
 */
namespace com.stonecrow.ember;

public static class GraphicsUtils
{
    /// <summary>
    /// Compared as whole texts with the lowercase model name, so an entry with a capital letter or
    /// only part of a name would not match.
    /// </summary>
    private static readonly string[] modelsWithoutDepth =
    [
        "asus z00d", "samsung gt-i9500", "samsung gt-p3100", "lenovo lenovo b8000-h", "unknown rmd-870", "huawei huawei g700-u20",
        "dns dns airtab mf1011", "sony d6603", "sony c2305", "digma optima e7.1 3g tt7071mg", "acer a1-811", "lenovo lenovo s820",
        "prestigio pmt3797_3g", "lenovo ideatab a3000-h", "lenovo ideatab s6000-h",
    ];

    public static bool IsAdaptMaterialsForX86Enabled => DeviceQualityUtils.IsMobileX86 || modelsWithoutDepth.Contains(SCSystemInfo.DeviceModelLowercase);
}

/// <summary>On devices that draw the depth of water wrongly, gives the surface beside it one even colour.</summary>
public sealed class WaterSetup : SceneComponent
{
    private const string DepthColor = "_DepthColor";

    [FromTemplate] private float m_depthColorAlpha = 0.8f;

    protected override void OnCreated()
    {
        if (!GraphicsUtils.IsAdaptMaterialsForX86Enabled)
            return;
        var material = GetComponent<Renderer>()!.Material!;
        // Only the alpha is replaced; red, green and blue stay those of the material.
        material.SetColor(DepthColor, material.GetColor(DepthColor) with { A = m_depthColorAlpha });
        material.EnableKeyword("SC_DEPTH_OFF");
    }
}
