/*
 * Serves the support side of the settings: one panel with build details and legal links, one with
 * the maker's links and testers' buttons. The first fills itself each time it is enabled, the
 * second when Show is called. Both decide first which links apply and lay out their grid
 * afterwards. Clicks either open an address, call into the scripts or run a small test action.
 */
namespace com.stonecrow.vyr.scenes.main.gui.setting;

/// <summary>Which build this is, and the operator's legal pages. The two links into the scripts show only where those have them.</summary>
public sealed class GUIMainSettingsBugsCentralPanel : SceneComponent, ILocalizable
{
    private const int HeaderText = 72, DescriptionText = 111, AuditDescriptionText = 100400, TestingHeaderText = 71, TestingText = 104;

    [FromTemplate] private UILabel m_labelHeader = null!, m_labelDescription = null!, m_headerTesting = null!, m_descriptionTesting = null!;
    [FromTemplate] private UIGrid m_links = null!;
    [FromTemplate] private SceneObject m_link4 = null!, m_link5 = null!;

    public void OnLocalizationChange()
    {
        MainUI.Caption((m_labelHeader, HeaderText), (m_headerTesting, TestingHeaderText), (m_descriptionTesting, TestingText));
        // Builds under audit get a different text; the app version is filled into either.
        m_labelDescription.Text = Texts.Format(ClientConfiguration.IsAudit ? AuditDescriptionText : DescriptionText, ZintraManager.GetAppVersion());
    }

    public void OnClickLink1() => Open("/contract.shtml");

    public void OnClickLink2() => Open("/rule/preview/95328940-9f7a-4298-94f7-d937898abb97");

    public void OnClickLink3() => Open("/privacy_guide_children.shtml?ADTAG=gamepcbottom");

    public void OnClickLink4() => LuaManager.Instance.ReadyLoginOut();

    public void OnClickLink5() => LuaManager.Instance.ReadyQueryInfo();

    public void OnClickLink6() => Open("/rule/preview/6b4d4ff6-ebfe-428e-85e2-8063311ece47");

    protected override void OnEnabled()
    {
        // While IsWarm is set, texts and links are left as they are; a later OnEnabled fills them.
        if (ClientMainContext.IsWarm)
            return;
        OnLocalizationChange();
        // The name asked for is that of the C# method the click calls, so renaming the method also
        // changes what is looked up in the scripts. The two names must stay equal.
        m_link4.SetActive(LuaManager.Instance.Defines(nameof(LuaManager.ReadyLoginOut)));
        m_link5.SetActive(LuaManager.Instance.Defines(nameof(LuaManager.ReadyQueryInfo)));
        // Comes last, so the grid is laid out with the final set of links.
        m_links.Reposition();
    }

    private static void Open(string path) => PlatformServices.Accounts.OpenUrl(FileUtils.CombinePaths(ClientConfiguration.PublisherUrl, path), "v2");
}

/// <summary>Links to the maker's pages, and buttons for testers. Only scripts show it; a link without an address stays hidden.</summary>
public sealed class GUIMainSettingsBugsRightPanel : SceneComponent
{
    private const int RegionalLanguage = 30, PushTitleText = 30090, PushText = 30091;

    [FromTemplate] private GUIMainActionButton m_vkButton = null!, m_youtubeButton = null!, m_googleButton = null!, m_facebookButton = null!;
    [FromTemplate] private GUIMainActionButton m_faqButton = null!, m_logButton = null!, m_testPush = null!;
    [FromTemplate] private UIGrid m_buttons = null!;

    public void Show()
    {
        SceneObject.SetActive(true);
        // May be null; each address below is then null too, and its button is treated like one
        // without a link.
        var links = ClientMainContext.CompanyLinks;
        // Outside production everyone counts as a tester; in production it takes the tester flag.
        var isForTesters = ClientContext.IsTester || !ApplicationUtils.IsProduction;
        // Offered for one language alone: with a CurrentLanguage other than 30 the address is
        // dropped, even if there is one.
        OfferLink(m_vkButton, ClientContext.Localization.CurrentLanguage == RegionalLanguage ? links?.Vk : null);
        OfferLink(m_youtubeButton, links?.YouTube);
        OfferLink(m_googleButton, links?.GooglePlus);
        OfferLink(m_facebookButton, links?.Facebook);
        // Shown without a condition, since its address is built from the publisher's and needs no
        // company links.
        m_faqButton.Show(OpenFaq);
        m_logButton.Offer(isForTesters ? OnLogClick : null);
        m_testPush.Offer(isForTesters ? OnTestPushClick : null);
        m_buttons.Reposition();
    }

    public void Hide() => SceneObject.SetActive(false);

    /// <summary>
    /// A null action tells Offer that there is nothing to do, and an empty address is treated like
    /// a missing one.
    /// </summary>
    private static void OfferLink(GUIMainActionButton button, string? address) =>
        button.Offer(string.IsNullOrEmpty(address) ? null : () => DeviceInfo.OpenUrl(address));

    public static void OpenFaq() => DeviceInfo.OpenUrl(FileUtils.CombinePaths(ClientConfiguration.PublisherUrl, "/faq.php"));

    private static void OnTestPushClick() => TrialNotification.Schedule(PushTitleText, PushText);

    private static void OnLogClick()
    {
        MainUIEventHelper.InfoFeed.AddMessage("Sending logs", InfoFeedIconNames.Attention, InfoFeedIconColors.Orange);
        // The error is deliberate: the button exists to send one through the error log.
        SCDebug.Error("Simulate Error");
    }
}
