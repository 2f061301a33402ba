/*
 * Decides afresh at each Show which buttons the panel offers. Every button goes through Offer,
 * which either shows it with its action or hides it; links are offered when they have an address,
 * test buttons when the player is a tester or the build isn't for production. The grid is arranged
 * last, once it is settled which buttons are visible.
 */
namespace com.stonecrow.vyr.scenes.main.gui.setting;

/// <summary>Links to the maker's pages, and buttons for testers. No script shows it yet.</summary>
public sealed class GUIMainSettingsBugsRightPanel : SceneComponent
{
    private const int RegionalLanguage = 30, PushTitleText = 30090, PushText = 30091;

    [FromTemplate] private GUIMainActionButton m_vkButton = null!;
    [FromTemplate] private GUIMainActionButton m_youtubeButton = null!;
    [FromTemplate] private GUIMainActionButton m_googleButton = null!;
    [FromTemplate] private GUIMainActionButton m_facebookButton = null!;
    [FromTemplate] private GUIMainActionButton m_faqButton = null!;
    [FromTemplate] private GUIMainActionButton m_logButton = null!;
    [FromTemplate] private GUIMainActionButton m_testPush = null!;
    [FromTemplate] private UIGrid m_buttons = null!;

    public void Show()
    {
        SceneObject.SetActive(true);
        var links = ClientMainContext.CompanyLinks;
        var isForTesters = ClientContext.IsTester || !ApplicationUtils.IsProduction;
        // In any other language the address is null, which hides the button just as a missing link
        // does.
        OfferLink(m_vkButton, ClientContext.Localization.CurrentLanguage == RegionalLanguage ? links?.Vk : null);
        OfferLink(m_youtubeButton, links?.YouTube);
        OfferLink(m_googleButton, links?.GooglePlus);
        OfferLink(m_facebookButton, links?.Facebook);
        OfferLink(m_faqButton, FileUtils.CombinePaths(ClientConfiguration.PublisherUrl, "/faq.php"));
        Offer(m_logButton, isForTesters, OnLogClick);
        Offer(m_testPush, isForTesters, () => TrialNotification.Schedule(PushTitleText, PushText));
        // Must follow all the offers, or hidden buttons would leave gaps and newly shown ones
        // could overlap.
        m_buttons.Reposition();
    }

    public void Hide() => SceneObject.SetActive(false);

    /// <summary>
    /// The action may rely on the address, since Offer attaches it only when the address isn't
    /// empty.
    /// </summary>
    private static void OfferLink(GUIMainActionButton button, string? address) => Offer(button, !string.IsNullOrEmpty(address), () => DeviceInfo.OpenUrl(address!));

    private static void Offer(GUIMainActionButton button, bool isOffered, Action action)
    {
        if (isOffered)
            button.Show(action);
        else
            button.Hide();
    }

    private static void OnLogClick()
    {
        MainUIEventHelper.InfoFeed.AddMessage("Sending logs", InfoFeedIconNames.Attention, InfoFeedIconColors.Orange);
        // Nothing has failed here: the entry is made only to put an error into the log.
        SCDebug.Error("Simulate Error");
    }
}

/// <summary>
/// Code in this namespace finds this class before its namesake in the enclosing namespace, which
/// GUIGMWindow uses; a change to the delay or colour here doesn't reach that window.
/// </summary>
internal static class TrialNotification
{
    private const int DelaySeconds = 10;

    /// <summary>Replaces the one that is still waiting.</summary>
    public static void Schedule(int titleText, int messageText)
    {
        LocalNotificationsHelper.CancelNotification(LocalNotificationTypes.TestNotification);
        LocalNotificationsHelper.SendNotification(LocalNotificationTypes.TestNotification, DelaySeconds,
            Texts.Get(titleText), Texts.Get(messageText), new Color32(255, 68, 68, 255));
    }
}
