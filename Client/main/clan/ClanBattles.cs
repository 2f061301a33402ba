/*
 * Lists the clan's battles page by page and shows the statistics of the one that is clicked. Show
 * asks for page 1; the answer gives the page number and the rows, and each row gets a click
 * handler that marks it and passes its battle to the right column of the clan page.
 */
using com.stonecrow.vyr.scenes.main.gui.rating;

namespace com.stonecrow.vyr.scenes.main.gui.clan;

/// <summary>The battles of the clan's members.</summary>
public sealed class GUIMainClanBattleList : GUIMainScrollableList<GUIMainProfileBattleListItem, PublicBattleResults>, IClanHidable, ILocalizable
{
    /// <summary>Holds the list with all around it.</summary>
    [FromTemplate] private SceneObject m_panel = null!;

    private const int NothingText = 48009;

    private GUIMainProfileBattleListItem? m_activeItem;

    public void Show()
    {
        m_panel.SetActive(true);
        Initiate();
        RequestPage(1);
    }

    public void Hide() => m_panel.SetActive(false);

    public void OnLocalizationChange() => NothingFound.Text = Texts.Get(NothingText);

    protected override void OnCreated()
    {
        base.OnCreated();
        OnLocalizationChange();
    }

    /// <summary>
    /// An answer without battles counts as an empty page, not as an error.
    /// </summary>
    protected override void RequestPage(int page) =>
        Ask<ClanBattleListAnswer>(new ClanBattleListRequest { Page = page }, answer => (answer.Page, answer.Battles ?? []));

    protected override void Fill(GUIMainProfileBattleListItem row, PublicBattleResults entry, int place) => row.Initiate(entry, place, () => Choose(row));

    /// <summary>
    /// The rows now hold other entries, so the row remembered before no longer stands for a chosen
    /// battle.
    /// </summary>
    protected override void OnFilled() => m_activeItem = null;

    private void Choose(GUIMainProfileBattleListItem row)
    {
        // The old mark goes before the new one is set. In the other order, a second click on the
        // same row would leave it unmarked.
        if (m_activeItem != null)
            m_activeItem.IsChosen = false;
        m_activeItem = row;
        row.IsChosen = true;
        ClanPage.Right.ShowBattleStatistic(row.Entry);
    }
}

public sealed class GUIMainClanBattlesDescription() : ClanTextPanel(32, 1572);

public sealed class GUIMainClanBattleStatistic : ClanPanel
{
    [FromTemplate] private GUIMainProfileBattleStatistic m_statistic = null!;

    /// <summary>
    /// The battle shown last, null until the first Show.
    /// </summary>
    public PublicBattleResults? Result { get; private set; }

    public void Show(PublicBattleResults result)
    {
        Result = result;
        SceneObject.SetActive(true);
        m_statistic.Show(result);
    }
}
