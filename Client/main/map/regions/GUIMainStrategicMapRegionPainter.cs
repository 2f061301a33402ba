/*
 * Colours a region by its owner and fades from one colour to the next. SetFractionIdAndShaded only
 * chooses the target colours and the blinking; OnUpdate then moves the two layers towards them
 * frame by frame. The palette and the map's mode come from the panel, and the mode decides which
 * regions are grey.
 */
namespace com.stonecrow.vyr.scenes.main.gui.battle;

/// <summary>Tints a region in its owner's colours, and lets it blink while it is fought over.</summary>
public sealed class GUIMainStrategicMapRegionPainter : SceneComponent
{
    // The tween groups 4, 5 and 6 blink for the codes -1, -2 and -3.
    private const int BlinkGroupBefore = 3;
    private const float Speed = 5, Tolerance = 0.01f;

    private static readonly Color m_OverlayGray = new(0.21875f, 0.2734375f, 0.26953125f, 0.1953125f);
    private static readonly Color m_ColorBackGray = new(0.68359375f, 0.40234375f, 0.2890625f, 0.3125f);

    [FromTemplate] private UISprite m_overlay = null!;
    [FromTemplate] private UISprite m_back = null!;
    [FromTemplate] private UISprite m_blink = null!;
    [FromTemplate] private GUIMainStrategicMapPanel m_palette = null!;

    private Color m_nextColorOverlay, m_nextColorBack;
    private int m_wwRegionId;

    /// <summary>
    /// In the campaign the ids above CampaignRegions are grey, in PvP only the unplayable region.
    /// </summary>
    private bool IsGrey => m_palette.GetCurrentPanelMode() switch
    {
        GUIMainStrategicMapPanel.MapPanelMode.Pve => m_wwRegionId > GUIMainStrategicMapPanel.CampaignRegions,
        GUIMainStrategicMapPanel.MapPanelMode.Pvp => m_wwRegionId == GUIMainStrategicMapPanel.UnplayableRegion,
        _ => false,
    };

    public static bool IsColorSame(Color a, Color b) =>
        Math.Abs(a.R - b.R) <= Tolerance && Math.Abs(a.G - b.G) <= Tolerance && Math.Abs(a.B - b.B) <= Tolerance && Math.Abs(a.A - b.A) <= Tolerance;

    public void Initiate(int wwRegionId)
    {
        m_wwRegionId = wwRegionId;
        // Set at once, without a fade, so the region starts out neutral.
        m_overlay.Color = m_back.Color = m_palette.Neutral;
    }

    /// <param name="fractionId">1 or 2, 3 for nobody; negative while the region is fought over.</param>
    public void SetFractionIdAndShaded(int fractionId, bool isShaded)
    {
        SCDebug.Assert(Math.Abs(fractionId) is >= 1 and <= 3, "FractionId = " + fractionId);
        var isContested = fractionId < 0;
        m_blink.SetActive(isContested);
        // Code -2 gives 3 + 2 = 5 and starts group 5 alone. The positive codes give 2, 1 or 0,
        // which lie outside the blinking groups.
        foreach (var tween in m_blink.GetComponents<Tween>())
            tween.Enabled = tween.Group == BlinkGroupBefore - fractionId;
        // A contested region takes its faction's full colours: shading is dropped here, and the
        // grey case below leaves it out too.
        isShaded &= !isContested;
        (m_nextColorOverlay, m_nextColorBack) = Math.Abs(fractionId) switch
        {
            _ when IsGrey && !isContested => (m_OverlayGray, m_ColorBackGray),
            Fraction.CONFEDERATION_ID => (m_palette.ConfOverlay, isShaded ? m_palette.ConfBackShaded : m_palette.ConfBack),
            Fraction.RESISTANCE_ID => (m_palette.ResOverlay, isShaded ? m_palette.ResBackShaded : m_palette.ResBack),
            _ => (m_palette.Neutral, m_palette.Neutral),
        };
    }

    protected override void OnUpdate()
    {
        Approach(m_overlay, m_nextColorOverlay);
        Approach(m_back, m_nextColorBack);
    }

    private static void Approach(UISprite layer, Color target)
    {
        // Each step covers a share of the remaining gap, a tenth at a Delta of 0.02, so the target
        // is approached but hardly met. The tolerance ends the fade and spares further writes.
        if (!IsColorSame(layer.Color, target))
            layer.Color = Color.LerpUnclamped(layer.Color, target, Speed * Clock.Delta);
    }
}
