/*
 * Draws player heads and clan emblems by setting sprite names, colours and sizes on widgets filled
 * from a template. InitiateNullable sets the head's alpha, then either shows a placeholder or
 * hands over to Initiate, which checks the profile part by part before Draw. For clans, one
 * Initiate unpacks the emblem and the other checks its elements and paints them. Data found
 * missing by an Initiate is logged and leaves the sprites as they were. The worn frame's id lives
 * in the active profile's avatar; Draw reads it through ProfileChangeHeadMode.
 */
namespace com.stonecrow.vyr.scenes.main.gui.profile;

/// <summary>
/// Stores nothing itself. Both accessors go to the avatar that the active profile holds at that
/// moment, so they throw without an active profile, and replacing that avatar replaces the frame id
/// too.
/// </summary>
public class ProfileChangeHeadMode
{
    /// <summary>The frame around the player's own head; 0 for none.</summary>
    public int CurrentUseFrameId
    {
        get => ClientContext.ActiveProfile!.Profile.Avatar.HeadFrameId;
        set => ClientContext.ActiveProfile!.Profile.Avatar.HeadFrameId = value;
    }
}

/// <summary>A player's head on the ground of their faction. Only the own one shows its frame.</summary>
public class GUIMainAvatar : SceneComponent
{
    /// <summary>
    /// An alpha of 150 out of 255, about 0.59 on the scale from 0 to 1.
    /// </summary>
    private const float EmptyAlpha = 150 / 255f;

    [FromTemplate] private UISprite m_spriteBack = null!;
    [FromTemplate] private UISprite m_spriteAvatar = null!;
    /// <summary>
    /// Null where the template has no frame; Draw then ends after the head.
    /// </summary>
    [FromTemplate(Optional = true)] private UISprite? m_spriteFrame;

    /// <summary>
    /// Tests from the outside in, because each test reads through the part before it. The first
    /// missing part is logged and nothing is drawn, so a reused widget keeps its former picture.
    /// </summary>
    public void Initiate(PublicProfile? profile)
    {
        if (profile == null)
            SCDebug.Error("GUIMainAvatar::Profile is null", "Profile is null dafaq.");
        else if (profile.Avatar == null)
            SCDebug.Error("GUIMainAvatar::Avatar is null", "Profile.Avatar is null dafaq.");
        else if (profile.Avatar.Head == null)
            SCDebug.Error("GUIMainAvatar::Head is null", "Profile.Avatar.Head is null dafaq.");
        else if (profile.Avatar.Background == null)
            SCDebug.Error("GUIMainAvatar::Background is null", "Profile.Avatar.Background is null dafaq.");
        else
            Draw(profile);
    }

    /// <summary>Without a profile a dim outline.</summary>
    public void InitiateNullable(PublicProfile? profile)
    {
        // Set on both paths, so that a widget which last showed the dim outline gets its full
        // alpha back when a profile comes.
        m_spriteAvatar.Color = Color.White.WithAlpha(profile != null ? 1 : EmptyAlpha);
        if (profile != null)
        {
            Initiate(profile);
            return;
        }
        // Without a secondary profile the ground keeps the sprite it had.
        if (ClientContext.SecondaryProfile is { } other)
            GUIUtils.SetSpriteProfileAvaBack(other.Fraction, m_spriteBack);
        m_spriteAvatar.SpriteName = "ava_empty";
    }

    private void Draw(PublicProfile profile)
    {
        GUIUtils.SetSpriteProfileAvaBack(profile.Fraction, m_spriteBack);
        m_spriteAvatar.SpriteName = profile.Avatar.Head.Name;
        GUIUtils.ResizeSprite(m_spriteAvatar, 1);
        if (m_spriteFrame == null)
            return;
        // Without an active profile the id is compared with null, which is false and gives 0.
        // CurrentUseFrameId, which would throw then, is not read.
        int frameId = profile.Id == ClientContext.ActiveProfile?.Profile.Id ? ClientContext.ProfileChangeHeadMode.CurrentUseFrameId : 0;
        // Scale 0 hides the frame and 1 brings it back. While it is hidden the sprite keeps its
        // old name, which is replaced before the frame is seen again.
        m_spriteFrame.SetLocalScaleVal(frameId != 0 ? 1 : 0);
        if (frameId != 0)
            m_spriteFrame.SpriteName = HeadProxy.GetItemData(frameId).icon;
    }
}

/// <summary>A clan's emblem: ground, border and icon in their own colours, on the back of its faction.</summary>
public class GUIMainClanEmblem : SceneComponent
{
    [FromTemplate] private UISprite m_spriteFraction = null!;
    [FromTemplate] private UISprite m_spriteBack = null!;
    [FromTemplate] private UISprite m_spriteBorder = null!;
    [FromTemplate] private UISprite m_spriteBorderBack = null!;
    [FromTemplate] private UISprite m_spriteIcon = null!;

    // By the number of the colour that the clan has chosen.
    [FromTemplate] private Color[] m_colorsBorder = [], m_colorsIcon = [];

    public void Initiate(PublicClan? clan)
    {
        if (clan == null)
            SCDebug.Error("GUIMainClanEmblem::Clan is null", "Clan is null dafaq.");
        else if (clan.Emblem is not { } emblem)
            SCDebug.Error("GUIMainClanEmblem::Emblem is null", "Clan.Emblem is null dafaq.");
        else
            Initiate(emblem.Icon, emblem.Border, emblem.Background, emblem.Color, clan.Fraction);
    }

    /// <summary>
    /// All three elements are checked before the first sprite changes, so an emblem is painted
    /// whole or not at all.
    /// </summary>
    public void Initiate(ClanEmblemElement? icon, ClanEmblemElement? border, ClanEmblemElement? back, int color, Fraction fraction)
    {
        if (icon == null)
            SCDebug.Error("GUIMainClanEmblem::Icon is null", "Clan.Emblem.Icon is null dafaq.");
        else if (border == null)
            SCDebug.Error("GUIMainClanEmblem::Border is null", "Clan.AvEmblematar.Border is null dafaq.");
        else if (back == null)
            SCDebug.Error("GUIMainClanEmblem::Background is null", "Clan.AvEmblematar.Background is null dafaq.");
        else
        {
            // Every faction but the Confederation gets the red back, the Evolvers included.
            m_spriteFraction.SpriteName = fraction.Id == Fraction.CONFEDERATION_ID ? "clan_back_blue" : "clan_back_red";
            Show(m_spriteBack, back.Name);
            Show(m_spriteBorder, border.Name);
            // Each border needs a second sprite named after it: a border "b7" also needs "b7_02".
            // This one is not tinted below.
            Show(m_spriteBorderBack, border.Name + "_02");
            Show(m_spriteIcon, icon.Name);
            m_spriteBorder.Color = TintOf(m_colorsBorder, color);
            m_spriteIcon.Color = TintOf(m_colorsIcon, color);
        }
    }

    /// <summary>
    /// An index outside the palette gives white and no exception: with five colours, 4 is the last
    /// that counts, and 5 or -1 give white.
    /// </summary>
    private static Color TintOf(Color[] colors, int index) => index >= 0 && index < colors.Length ? colors[index] : Color.White;

    private static void Show(UISprite sprite, string name)
    {
        sprite.SpriteName = name;
        GUIUtils.ResizeSprite(sprite, 1);
    }
}

public static class FractionUtils
{
    public const string FRACTION_ICON_1 = "blue_01", FRACTION_ICON_2 = "red_01", FRACTION_ICON_3 = "third_01";

    /// <summary>
    /// Gives null for an id that is none of the three factions, so callers have to expect it.
    /// </summary>
    public static string? GetFractionIcon(int fractionId) => fractionId switch
    {
        Fraction.CONFEDERATION_ID => FRACTION_ICON_1,
        Fraction.RESISTANCE_ID => FRACTION_ICON_2,
        Fraction.EVOLVERS_ID => FRACTION_ICON_3,
        _ => null,
    };

    /// <summary>The portrait of computer players.</summary>
    public static string GetComputerHead(int fractionId) => fractionId == Fraction.CONFEDERATION_ID ? "ava_f1_01" : "ava_f2_01";
}
