/*
 * Gives settings windows their common tabs. InitiateTabs clones a hidden prefab for each category,
 * and the category then decides the tab's name, icon and caption. What a tap does is left to
 * subclasses: OnClick and ActivateTab are abstract here, while selecting and deselecting merely
 * move the toggle.
 */
namespace com.stonecrow.vyr.scenes.main.gui.setting;

/// <summary>
/// The numbers matter: they index m_icons and go into the tab's Name, so inserting a value in the
/// middle would shift the icons set up in templates.
/// </summary>
public enum SettingsCategory { Settings, BattleSettings, Bugs, Sounds, Promo, Pump }

/// <summary>A tab of a settings window; the window's own kind says where a tap goes.</summary>
public abstract class GUIAbstractSettingsTab : SceneComponent, ILocalizable
{
    private const int BugsText = 72;

    [FromTemplate] private UILabel m_name = null!;
    [FromTemplate] private UIToggle m_uiToggle = null!;
    [FromTemplate(Optional = true)] private UISprite? m_icon;

    /// <summary>By category; those that lead elsewhere have none.</summary>
    [FromTemplate] private string[] m_icons = [];

    public UIToggle Toggle => m_uiToggle;
    public SettingsCategory Category { get; private set; }

    public void Initiate(SettingsCategory category)
    {
        Category = category;
        Name = "item_" + (int)category;
        // A category beyond the end of the array yields null, and the icon stays as the template
        // has it.
        if (m_icon != null && m_icons.ElementAtOrDefault((int)category) is { } icon)
            m_icon.SpriteName = icon;
        // If OnCreated ran earlier, Category was still at its zero value and the tab got the
        // caption of Settings; this puts the right one in.
        OnLocalizationChange();
    }

    public virtual void OnLocalizationChange() => m_name.Text = Category switch
    {
        SettingsCategory.Settings => FixedTexts.Get("基础设置"),
        SettingsCategory.BattleSettings => FixedTexts.Get("操作设置"),
        SettingsCategory.Bugs => Texts.Get(BugsText),
        SettingsCategory.Sounds => FixedTexts.Get("音效设置"),
        SettingsCategory.Promo => FixedTexts.Get("兑换码"),
        SettingsCategory.Pump => "#PUMP QUESTS",
        _ => m_name.Text,
    };

    public void OnTabSelect() => m_uiToggle.Value = true;

    public void OnTabDeselect() => m_uiToggle.Reset();

    public abstract void OnClick();

    protected override void OnCreated() => OnLocalizationChange();
}

/// <summary>Makes the tabs of a settings window.</summary>
public abstract class GUIAbstractSettingsTabsReconstructor : SceneComponent
{
    [FromTemplate] private SceneObject m_itemPrefab = null!;
    [FromTemplate] private UIGrid m_grid = null!;

    /// <summary>
    /// Null before the first selection and while a window shows something that has no tab.
    /// </summary>
    protected GUIAbstractSettingsTab? m_activeTab;
    protected GUIAbstractSettingsTab? m_battleSettingsTab;

    public GUIAbstractSettingsTab? SettingsTab { get; private set; }
    public GUIAbstractSettingsTab? SoundsTab { get; private set; }

    public virtual void InitiateTabs()
    {
        SettingsTab = CreateTab(SettingsCategory.Settings);
        m_battleSettingsTab = CreateTab(SettingsCategory.BattleSettings);
        SoundsTab = CreateTab(SettingsCategory.Sounds);
    }

    public abstract void ActivateTab(GUIAbstractSettingsTab? tab, object? param = null);

    protected GUIAbstractSettingsTab CreateTab(SettingsCategory category)
    {
        var item = LoomTools.AddChild(SceneObject, m_itemPrefab)!;
        // The prefab is switched off in OnCreated so that it doesn't appear as a tab itself; its
        // copy has to be switched on.
        item.SetActive(true);
        // The prefab must carry a component derived from GUIAbstractSettingsTab, whose type
        // decides where taps go.
        var tab = item.GetComponent<GUIAbstractSettingsTab>()!;
        tab.Initiate(category);
        m_grid.RepositionNext = true;
        return tab;
    }

    protected override void OnCreated() => m_itemPrefab.SetActive(false);

    protected override void OnEnabled() => m_grid.RepositionNext = true;
}
