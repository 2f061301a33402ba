namespace com.stonecrow.vyr.scenes.main.gui.chat;

/// <summary>The strip at the left. One tab is open while the page is shown; the last one opens again with the page.</summary>
public sealed class GUIMainNewChatPartitionTabsReconstructor : SceneComponent
{
    [field: FromTemplate] public GUIMainNewChatGeneralTab GeneralTab { get; private set; } = null!;
    [field: FromTemplate] public GUIMainNewChatFractionTab FractionTab { get; private set; } = null!;
    [field: FromTemplate] public GUIMainNewChatClanTab ClanTab { get; private set; } = null!;
    [field: FromTemplate] public GUIMainNewChatPrivateTab PrivateTab { get; private set; } = null!;

    public GUIMainNewChatTab? ActiveTab { get; private set; }

    public GUIMainNewChatTab? LastTab { get; set; }

    public void Select(GUIMainNewChatTab tab)
    {
        if (tab == ActiveTab)
            return;
        DeselectTab();
        ActiveTab = LastTab = tab;
        tab.OnActivated();
    }

    public void SelectPrivateTab(PublicProfile partner)
    {
        PrivateTab.Chat.SelectNext(partner);
        Select(PrivateTab);
    }

    public void SelectLastTab() => Select(LastTab != null ? LastTab : GeneralTab);

    public void DeselectTab()
    {
        if (ActiveTab == null)
            return;
        var tab = ActiveTab;
        ActiveTab = null;
        tab.OnDeactivated();
    }

    /// <summary>Opens the channel anew, after the player has joined or left a clan or changed his language.</summary>
    public void SelectAgain(GUIMainNewChatTab tab)
    {
        DeselectTab();
        Select(tab);
    }
}

/// <summary>A channel in the strip. It fills the panels that the page lends to whoever is open.</summary>
public abstract class GUIMainNewChatTab : ChatTab, ILocalizable
{
    [FromTemplate] private UILabel m_labelCaption = null!;

    public override bool IsOpen => Window.TabsReconstructor.ActiveTab == this;

    protected GUIMainNewChatWindow Window { get; private set; } = null!;

    protected abstract string Caption { get; }

    public override void OnActivated()
    {
        base.OnActivated();
        Window.HideGUI();
    }

    public override void OnDeactivated()
    {
        base.OnDeactivated();
        Window.HideGUI();
    }

    public virtual void OnLocalizationChange() => m_labelCaption.Text = Caption;

    protected override void OnCreated()
    {
        Window = GetComponentInParent<GUIMainNewChatWindow>(true)!;
        base.OnCreated();
        OnLocalizationChange();
    }

    protected override void OnClick()
    {
        if (Window.IsActive)
            Window.TabsReconstructor.Select(this);
    }
}
