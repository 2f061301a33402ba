/*
 * Lets the player pick one entry of a list and acts on the pick only at OK. The base class builds
 * a row for each entry when the popup is filled, marks the chosen one, and passes a changed choice
 * to the subclass's Apply. The screen language goes straight to the caller; chat language and
 * country go to the server first and reach the profile only once it confirms. Rows and entries are
 * matched by position, so Entries must keep its order and length while the popup is open.
 */
namespace com.stonecrow.vyr.scenes.main.gui.upgrades;

/// <summary>A popup in which the player picks one entry of a list and confirms it. The scripts open them.</summary>
public abstract class GUIMainChooserWindow<TEntry> : GUIMainPopup<Action<TEntry>>
    where TEntry : class
{
    [FromTemplate] private UIGrid m_list = null!;
    [FromTemplate] private SceneObject m_itemPrefab = null!;

    private readonly List<SceneObject> m_items = [];
    /// <summary>
    /// Null when no entry is current and none has been clicked; OK then only closes the popup.
    /// </summary>
    private TEntry? m_chosen;

    protected abstract List<TEntry> Entries { get; }

    protected static Profile Player => ClientContext.ActiveProfile!.Profile;

    /// <param name="onChanged">Hears of a choice that differs from what the player has.</param>
    public IGUIManagedWindowHandle? Show(Action<TEntry>? onChanged) => Push(onChanged ?? (_ => { }));

    public void OnCloseClick() => CloseActive();

    public void OnOkClick()
    {
        // CloseActive gives back the callback that Show pushed, so it is taken here and handed on
        // to Apply. The popup closes even if the choice hasn't changed.
        var onChanged = CloseActive();
        if (m_chosen is not null && !IsCurrent(m_chosen))
            Apply(m_chosen, onChanged);
    }

    protected abstract string NameOf(TEntry entry);

    protected abstract bool IsCurrent(TEntry entry);

    protected abstract void Apply(TEntry chosen, Action<TEntry> onChanged);

    protected override void Fill(Action<TEntry> onChanged)
    {
        // The rows of the last filling go first. If they stayed, positions in m_items would no
        // longer match those in Entries.
        m_items.ForEach(LoomTools.Destroy);
        m_items.Clear();
        m_items.AddRange(Entries.Select(CreateItem));
        m_list.Reposition();
        // Runs after the rows are made, since Choose marks them. With entries A, B, C and B
        // current, index 1 leads to the second row; with none current, no row is marked and
        // nothing scrolls.
        Choose(Entries.FindLast(IsCurrent));
        if (m_chosen is not null)
            GUIMainWindowHelper.ScrollToItemSmooth(m_list.SceneObject, m_items[Entries.IndexOf(m_chosen)]);
    }

    private SceneObject CreateItem(TEntry entry)
    {
        var item = LoomTools.AddChild(m_list.SceneObject, m_itemPrefab)!;
        item.SetActive(true);
        item.GetComponentInChildren<UILabel>()!.Text = Texts.Expand(NameOf(entry));
        PointerListener.Of(item).Click = _ => Choose(entry);
        return item;
    }

    private void Choose(TEntry? chosen)
    {
        m_chosen = chosen;
        // For a type parameter, == compares references. The chosen entry must therefore be an
        // object out of Entries itself; a getter that made new objects at each call would leave
        // every row unmarked.
        foreach (var (entry, item) in Entries.Zip(m_items))
            item.Transform.Find("chosen")!.SceneObject.SetActive(entry == chosen);
    }
}

/// <summary>Changes nothing itself: its caller does, with a <see cref="GUIMainSettingsLanguageChanger"/>.</summary>
public sealed class GUIMainSettingsSelectLanguageWindow : GUIMainChooserWindow<VyrLocale>
{
    protected override List<VyrLocale> Entries => ClientContext.Localization.AvailableLocales!;

    protected override string NameOf(VyrLocale locale) => locale.Name;

    protected override bool IsCurrent(VyrLocale locale) => locale.Language == ClientContext.Localization.CurrentLanguage;

    protected override void Apply(VyrLocale chosen, Action<VyrLocale> onChanged) => onChanged(chosen);
}

public sealed class GUIMainSelectChatLanguageWindow : GUIMainChooserWindow<LocaleLanguage>
{
    protected override List<LocaleLanguage> Entries => ClientMainContext.ChatLanguages;

    protected override string NameOf(LocaleLanguage language) => language.Name;

    protected override bool IsCurrent(LocaleLanguage language) => language.Chat == Player.Language;

    protected override void Apply(LocaleLanguage chosen, Action<LocaleLanguage> onChanged) =>
        MainUI.Ask<ChangeLanguageChatAnswer>(new ChangeLanguageChatRequest { Language = chosen.Chat }, MessageWaiterOptions.ShowWaitingWindow, answer =>
        {
            // Without consent the profile keeps its language and the caller hears nothing.
            if (!answer.Confirm)
                return;
            Player.Language = chosen.Chat;
            onChanged(chosen);
        });
}

public sealed class GUIMainSettingsSelectCountryWindow : GUIMainChooserWindow<Country>
{
    protected override List<Country> Entries => ClientMainContext.Countries;

    protected override string NameOf(Country country) => country.Name;

    protected override bool IsCurrent(Country country) => country.Id == Player.Country.Id;

    protected override void Apply(Country chosen, Action<Country> onChanged) =>
        MainUI.Ask<ChangeCountryAnswer>(new ChangeCountryRequest { Country = chosen }, MessageWaiterOptions.ShowWaitingWindow, answer =>
        {
            if (!answer.Confirm)
                return;
            // The country is taken from the answer and not from the choice, so the profiles and
            // the caller all get what the server has settled on.
            Player.Country = answer.Country;
            // With no secondary profile, this assignment is skipped.
            ClientContext.SecondaryProfile?.Country = answer.Country;
            onChanged(answer.Country);
        });
}
