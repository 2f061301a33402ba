/*
 * Shows one line of the feed and keeps the time at which it should go. Initiate has to follow
 * creation, as it sets icon, colour, text and HideTime. The line does not watch the clock itself:
 * its owner compares HideTime and calls Hide, which plays the closing tweens and ends in the
 * object's destruction. Icons and colours are looked up by enum position, so the enums and their
 * arrays must keep the same order.
 */
namespace com.stonecrow.vyr.gui;

/// <summary>
/// The values are bits and can be joined: TripleTime | Blink is 3 and gives both.
/// </summary>
[Flags]
public enum GUIInfoFeedOptions { None = 0, TripleTime = 1, Blink = 2 }

public enum InfoFeedIconColors { Red, Yellow, Green, Blue, Orange, White, Cyan }

public enum InfoFeedIconNames
{
    Menu, Resources, Attention, Energy, Cp, Building, Unit, Mine, Enemy, Build, Flage, Space, Nuclear, Upgrade, Check, Store, Battle, Info, X, Complaint,
}

/// <summary>One line of the feed; it destroys itself when it has faded out.</summary>
public class GUIInfoFeedMessage : SceneComponent
{
    /// <summary>
    /// Indexed by InfoFeedIconNames: Store is 15 and picks "ico_info_store". A name put into the
    /// middle of one list only would shift the icons after it.
    /// </summary>
    private static readonly string[] m_iconMaps =
    [
        "ico_info_menu", "ico_info_resources", "ico_info_attention", "ico_info_energy", "ico_info_cp", "ico_info_building", "ico_info_unit",
        "ico_info_mine", "ico_info_enemy", "ico_info_build", "ico_info_flage", "ico_info_space", "ico_info_nuclear", "ico_info_upgrade",
        "ico_info_check", "ico_info_store", "ico_info_battle", "ico_info_i", "ico_info_x", "ico_complaint",
    ];

    [FromTemplate] private UILabel m_labelMessage = null!;
    [FromTemplate] private int m_messageLifeTime;
    [FromTemplate] private UISprite m_background = null!;
    [FromTemplate] private Tween m_blink = null!;
    [FromTemplate] private UISprite m_icon = null!;
    [FromTemplate] private Tween[] m_tweenersShow = [];
    [FromTemplate] private Tween[] m_tweenersHide = [];
    [FromTemplate] private Color[] m_colors = [];
    /// <summary>
    /// In milliseconds. It is 0 until Initiate, so a HideTime set by an earlier OnEnabled is
    /// already due and gets overwritten there.
    /// </summary>
    private int m_timeToRead;

    public int CounterId { get; private set; }

    public long HideTime { get; private set; }

    public static string GetIconName(InfoFeedIconNames icon)
    {
        // An undefined number would index past the array; it is reported instead and gives an
        // empty sprite name.
        if (Enum.IsDefined(icon))
            return m_iconMaps[(int)icon];
        SCDebug.Error("Invalid info feed icon", new ClientEventPairList { { CEParamNameS.IconName, icon } });
        return "";
    }

    public void Initiate(string message, InfoFeedIconNames icon, InfoFeedIconColors color, int counterId, GUIInfoFeedOptions options)
    {
        (m_icon.SpriteName, m_icon.Color) = (GetIconName(icon), m_colors[(int)color]);
        GUIUtils.ResizeSprite(m_icon, 1);
        CounterId = counterId;
        m_timeToRead = m_messageLifeTime * (options.HasFlag(GUIInfoFeedOptions.TripleTime) ? 3 : 1);
        GiveTime();
        m_labelMessage.Text = message;
        // Follows the text, so that anchors tied to the label are worked out from its new size.
        m_background.UpdateAnchors();
        foreach (var tween in m_tweenersShow)
            tween.Play();
        m_blink.SetActive(options.HasFlag(GUIInfoFeedOptions.Blink));
        m_blink.ResetToBeginning();
        m_blink.Play();
    }

    public int GetHeight() => m_labelMessage.Height;

    public void Hide()
    {
        // Only the first closing tween reports its end, and the object is destroyed then even if
        // others still run. It should therefore be the one that lasts longest.
        m_tweenersHide[0].Finished = OnHideFinish;
        foreach (var tween in m_tweenersHide)
            tween.Play();
    }

    protected override void OnCreated() =>
        SCDebug.Assert(m_tweenersShow.Length > 0 && m_tweenersHide.Length > 0 && m_colors.Length == Enum.GetValues<InfoFeedIconColors>().Length);

    /// <summary>Who was hidden for a while begins anew.</summary>
    protected override void OnEnabled() => GiveTime();

    private void GiveTime() => HideTime = Utils.GetMilliTicks() + m_timeToRead;

    private void OnHideFinish() => SceneObject.Destroy(SceneObject);
}
