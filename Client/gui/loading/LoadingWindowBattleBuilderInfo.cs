/*
 * Gathers what the loading window may show of a battle and holds small components that draw its
 * emblem, its background and its colours. The emblem takes the battle type and mission from the
 * shared info object, while the background goes by the shape of the screen alone.
 */
namespace com.stonecrow.vyr.gui.loadingwindow;

/// <summary>What the loading window may show of a battle between players.</summary>
public class LoadingWindowBattleBuilderInfo(ClientBattleDescription description)
{
    public ClientBattleDescription Description => description;

    /// <summary>
    /// Read once when the object is made; a sync that comes later needs a new object to be seen.
    /// </summary>
    public bool IsTimeSynced { get; } = Utils.IsSynced;

    public bool IsReplay => description.IsReplay;

    public bool IsOpenInfo => true;

    public bool IsShowMinimap => true;

    /// <summary>
    /// Also fixed at creation. Without a premium configuration the comparison is with null and
    /// gives false.
    /// </summary>
    public bool IsSelfProfilePremium { get; } = ClientMainContext.PremiumConfiguration?.Dt >= Utils.ServerDateTimeNow;

    public bool IsShowEnemyProfile => IsOpenInfo || (IsSelfProfilePremium && ClientMainContext.PremiumConfiguration!.ShowEnemy);

    public bool IsTournament => description.BattleType == BattleTypes.TOURNAMENT;
}

/// <summary>The emblem of the kind of battle.</summary>
public class GUILoadingWindowBattleDescription : SceneComponent
{
    [FromTemplate] private UISprite m_battleTypeSprite = null!;

    public void Initiate(LoadingWindowBattleBuilderInfo builderInfo)
    {
        m_battleTypeSprite.SpriteName = ClientMainContext.GetBattleSprite(builderInfo.Description.BattleType, builderInfo.Description.Mission) ?? "";
        // Hides the emblem when the name set above leads to no sprite.
        m_battleTypeSprite.SetActive(m_battleTypeSprite.Sprite != null);
        GUIUtils.ResizeSprite(m_battleTypeSprite, 1);
    }
}

/// <summary>Of two pictures the one that covers a screen of this shape.</summary>
public class GUILoadingWindowBattleBackground : SceneComponent
{
    [FromTemplate] private UISprite m_spriteBkgrHorz = null!;
    [FromTemplate] private UISprite m_spriteBkgrVert = null!;

    public void Initiate(LoadingWindowBattleBuilderInfo builderInfo)
    {
        var picture = m_spriteBkgrHorz.Sprite!;
        // Compares width to height by cross-multiplying, which avoids a division. A 1920 by 1080
        // screen and a 1600 by 1000 picture give 1920000 > 1728000, so the horizontal picture is
        // shown; equal shapes give the vertical one.
        bool isWider = Display.Width * picture.Height > picture.Width * Display.Height;
        m_spriteBkgrHorz.SetActive(isWider);
        m_spriteBkgrVert.SetActive(!isWider);
    }
}

public class GUILoadingWindowAppearance : SceneComponent
{
    [FromTemplate] private Color m_confColor;
    [FromTemplate] private Color m_soprColor;

    public Color ConfColor => m_confColor;

    public Color SoprColor => m_soprColor;
}
