namespace com.stonecrow.vyr.scenes.main.gui.rating;

/// <summary>The row to which a page that has just come is scrolled.</summary>
public enum ListCenteringPosition { Top = 0, Self = 1, Bottom = 2 }

/// <summary>
/// A list of the server that shows one page at a time. Whoever pulls it beyond its end, or turns the wheel on there, gets the next
/// page. An heir asks for a page and fills a row; table, scroll view and panel are on the list's own object.
/// </summary>
public abstract class GUIMainScrollableList<TRow, TEntry> : SceneComponent
    where TRow : SceneComponent
{
    private const float PullToTurn = 50, WheelToTurn = 3;
    private const int FramesOfRest = 4;

    [FromTemplate] private float m_elementHeight;
    [FromTemplate] private float m_headerHeight;
    [FromTemplate] private SceneObject m_itemPrefab = null!;
    [FromTemplate] private UILabel m_noRequestFound = null!;
    private readonly List<TRow> m_items = [];
    private UILayout m_grid = null!;
    private UIScrollView m_scrollView = null!;
    private UIPanel m_uiPanel = null!;
    private bool m_waitingForAnswer, m_isMaxPage, m_wasLeft;
    private int m_page;
    private float m_wheeled;

    /// <summary>The page on the screen, from 1; 0 before the first has come.</summary>
    protected int Page => m_page;

    /// <summary>Those that are shown.</summary>
    protected IEnumerable<TRow> Rows => m_items.Where(row => row.SceneObject.ActiveSelf);

    protected UILabel NothingFound => m_noRequestFound;

    private static int PageSize => ClientMainContext.RatingConfiguration.RatingPageSize;

    private float ContentHeight => m_elementHeight * VisibleItemsCount() + m_headerHeight;

    private float PanelHeight => m_uiPanel.FinalClipRegion.W;

    /// <summary>How far the rows are above their start.</summary>
    private float Scrolled => -m_uiPanel.ClipOffset.Y;

    /// <summary>Before the first request for another category or search.</summary>
    public void Initiate() => (m_page, m_isMaxPage, m_waitingForAnswer, m_wasLeft, m_wheeled) = (0, false, false, false, 0);

    public int VisibleItemsCount() => Rows.Count();

    /// <summary>Sends the request with <see cref="Ask"/>.</summary>
    protected abstract void RequestPage(int page);

    /// <param name="place">From 1 on, through all pages.</param>
    protected abstract void Fill(TRow row, TEntry entry, int place);

    /// <summary>The rows are filled and none of them is chosen.</summary>
    protected virtual void OnFilled()
    {
    }

    protected virtual void ShowNoBattles()
    {
        // An empty view couldn't go back to its start.
        m_scrollView.ResetPosition();
        m_items.ForEach(row => row.SetActive(false));
        m_scrollView.InvalidateBounds();
        m_noRequestFound.SetActive(true);
    }

    /// <summary>Asks for a page and shows it.</summary>
    /// <param name="onRefused">When the list has said so itself.</param>
    protected void Ask<TAnswer>(Message request, Func<TAnswer, (int Page, IReadOnlyList<TEntry> Entries)> read, Action<TAnswer>? onRefused = null)
        where TAnswer : ConfirmationMessage, new()
    {
        m_waitingForAnswer = true;
        MainUI.AskWhenFree<TAnswer>(this, request, answer =>
        {
            var (page, entries) = read(answer);
            var centering = page < m_page ? ListCenteringPosition.Bottom : ListCenteringPosition.Top;
            if (OnReceivedPage(answer.Confirm, page))
                ShowPage(entries, centering);
            else
                onRefused?.Invoke(answer);
        }, () => m_waitingForAnswer = false);
    }

    /// <summary>Whether there is a page to be shown.</summary>
    protected bool OnReceivedPage(bool confirm, int page)
    {
        m_waitingForAnswer = false;
        m_wheeled = 0;
        if (confirm)
            (m_isMaxPage, m_page) = (false, page);
        else if (page > 1)
            m_isMaxPage = true;
        else
            ShowNoBattles();
        return confirm;
    }

    protected void ShowPage(IReadOnlyList<TEntry> entries, ListCenteringPosition centering, Func<TRow, bool>? isSought = null)
    {
        if (entries.Count == 0)
        {
            ShowNoBattles();
            return;
        }
        m_noRequestFound.SetActive(false);
        while (m_items.Count < entries.Count)
            m_items.Add(LoomTools.AddChild(SceneObject, m_itemPrefab)!.GetComponent<TRow>()!);
        foreach (var (index, row) in m_items.Index())
        {
            row.SetActive(index < entries.Count);
            if (index < entries.Count)
                Fill(row, entries[index], PageSize * (m_page - 1) + index + 1);
        }
        OnFilled();
        m_waitingForAnswer = true;
        StopAllRoutines();
        StartRoutine(DelayerReposition(FindCentre(centering, isSought).SceneObject));
    }

    protected override void OnCreated()
    {
        (m_grid, m_scrollView, m_uiPanel) = (GetComponent<UILayout>()!, GetComponent<UIScrollView>()!, GetComponent<UIPanel>()!);
        m_scrollView.WheeledOn = steps => m_wheeled += steps;
        m_itemPrefab.SetActive(false);
        m_noRequestFound.SetActive(false);
    }

    /// <summary>From the home page one comes to see how things stand now; from a chat or a profile, to go on where one was.</summary>
    protected override void OnEnabled() => m_wasLeft = m_wasLeft && MainUI.Screen.GUIDispatcher.ActiveWindow is GUIMainHomeWindow;

    /// <summary>A page that was being laid out when the list went is laid out.</summary>
    protected override void OnDisabled() => (m_waitingForAnswer, m_wasLeft) = (false, true);

    protected override void OnUpdate()
    {
        if (m_waitingForAnswer)
            return;
        // Not as soon as it comes: whoever shows it may want another category.
        if (m_wasLeft)
        {
            m_wasLeft = false;
            RequestPage(Math.Max(m_page, 1));
            return;
        }
        // Rows that all fit stay at the top, and end where the view does.
        var pulledUp = Scrolled + PanelHeight - MathF.Max(ContentHeight, PanelHeight);
        if ((pulledUp > PullToTurn || m_wheeled <= -WheelToTurn) && VisibleItemsCount() >= PageSize && !m_isMaxPage)
            RequestPage(m_page + 1);
        else if ((Scrolled < -PullToTurn || m_wheeled >= WheelToTurn) && m_page > 1)
            RequestPage(m_page - 1);
    }

    private TRow FindCentre(ListCenteringPosition centering, Func<TRow, bool>? isSought) => centering switch
    {
        ListCenteringPosition.Bottom => Rows.Last(),
        ListCenteringPosition.Self => Rows.LastOrDefault(isSought!, m_items[0]),
        _ => m_items[0],
    };

    /// <summary>Lays the page out and brings the row into the middle.</summary>
    private IEnumerator DelayerReposition(SceneObject tab)
    {
        m_grid.Reposition();
        TryToSetScrollViewPosition(tab);
        yield return RoutineWait.EndOfFrame;
        m_grid.Reposition();
        yield return RoutineWait.EndOfFrame;
        TryToSetScrollViewPosition(tab);
        for (var frame = 0; frame <= FramesOfRest; frame++)
            yield return RoutineWait.EndOfFrame;
        m_waitingForAnswer = false;
    }

    private void TryToSetScrollViewPosition(SceneObject tab)
    {
        m_scrollView.ResetPosition();
        m_scrollView.InvalidateBounds();
        if (PanelHeight >= ContentHeight)
            return;
        m_scrollView.MoveRelative(new(0, -tab.Transform.LocalPosition.Y - PanelHeight / 2 + m_elementHeight / 2, 0));
        m_scrollView.RestrictWithinBounds(true);
    }
}
