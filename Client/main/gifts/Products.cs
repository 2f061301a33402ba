/*
 * Looks products up in the table "items", whose keys are the ids as text, and gives frames and
 * pictures for them. An id without a row yields null, for which GetProductIcon falls back to the
 * credits sprite.
 */
namespace com.stonecrow.vyr.scenes.main;

/// <summary>A row of the table "items".</summary>
public sealed class ProductMeta
{
    public int type, quality;
    public string name = "", icon = "";
}

public static partial class BackpackUtil
{
    private static readonly string[] framesOfQualities = ["ic_bg01", "ic_bg_gree", "ic_bg_blue", "ic_bg_purple", "ic_bg_orange"];

    public static ProductMeta? GetProductMetaById(long id)
    {
        ConfigManager.GetConfig<ProductMeta>("items", out var products);
        return products.GetValueOrDefault($"{id}");
    }

    public static string GetProductIcon(int id) => GetProductMetaById(id)?.icon ?? GUIUtils.SpriteNameCredits;

    /// <summary>
    /// Qualities run from 0 to 4. Others, such as -1 or 7, get the frame of quality 0.
    /// </summary>
    public static void SetIconQuality(UISprite frame, int quality) => frame.SpriteName = framesOfQualities.ElementAtOrDefault(quality) ?? framesOfQualities[0];
}
