namespace VYR_Assets.Scripts.LoomEx;

/// <summary>
/// A list that a script fetches page by page, on the object of a scroll view with a table. Pulling it beyond an end asks for the page there;
/// the script answers with <see cref="OnReceivedPage"/> and then <see cref="MakeList"/>.
/// </summary>
public class UIScrollPageList : SceneComponent
{
    private const float PullToTurn = 50;

    [FromTemplate] private float m_elementHeight, m_headerHeight;
    [FromTemplate] private SceneObject m_itemPrefab = null!;
    [FromTemplate(Optional = true)] private UILabel? m_noRequestFound;
    [FromTemplate(Optional = true)] private Transform? m_header;
    [FromTemplate] private int m_pageSize = 10;
    [FromTemplate] private UITable m_grid = null!;
    [FromTemplate] private UIScrollView m_scrollView = null!;

    private readonly List<SceneObject> m_items = [];
    private int m_shownCount;
    private bool m_isMaxPage, m_waitingForAnswer;
    private Action<int>? m_onRequestPage;
    private Action<SceneObject, int>? m_onCreateItem;
    private Action<int, int>? m_onInitItem;

    /// <summary>0 before the first answer.</summary>
    public int Page { get; private set; }

    private float PanelHeight => m_scrollView.Panel!.Height;

    private float ContentHeight => m_elementHeight * m_shownCount + m_headerHeight;

    /// <param name="onCreateItem">Once for each item, with its place.</param>
    /// <param name="onInitItem">With an item's place and the number of its entry, counted from 1 through all pages.</param>
    public void Show(Action<int>? onRequestPage, Action<SceneObject, int>? onCreateItem, Action<int, int>? onInitItem)
    {
        SceneObject.SetActive(true);
        (m_onRequestPage, m_onCreateItem, m_onInitItem) = (onRequestPage, onCreateItem, onInitItem);
        (Page, m_isMaxPage) = (0, false);
        RequestPage(1);
    }

    public void Hide() => SceneObject.SetActive(false);

    /// <param name="confirm">Whether the page has any entries.</param>
    public bool OnReceivedPage(bool confirm, int page)
    {
        if (confirm)
        {
            (m_isMaxPage, Page) = (false, page);
            return true;
        }
        m_waitingForAnswer = false;
        if (page > 1)
            m_isMaxPage = true;
        else
            ShowNoBattles();
        return false;
    }

    /// <param name="page">One before <see cref="Page"/> shows the list from its end.</param>
    public void MakeList(int count, int page)
    {
        m_header.SetActive(true);
        m_noRequestFound.SetActive(false);
        while (m_items.Count < count)
        {
            m_items.Add(LoomTools.AddChild(SceneObject, m_itemPrefab)!);
            m_onCreateItem?.Invoke(m_items[^1], m_items.Count - 1);
        }
        ShowItems(count);
        for (int index = 0; index < count; index++)
            m_onInitItem?.Invoke(index, m_pageSize * (Page - 1) + index + 1);
        m_grid.Reposition();
        m_scrollView.SetDragAmount(0, page > 0 && page < Page && ContentHeight > PanelHeight ? 1 : 0);
        m_waitingForAnswer = false;
    }

    protected override void OnCreated()
    {
        m_itemPrefab.SetActive(false);
        m_noRequestFound.SetActive(false);
    }

    protected override void OnUpdate()
    {
        if (m_waitingForAnswer)
            return;
        float scrolled = -m_scrollView.Panel!.ClipOffset.Y;
        if (m_shownCount >= m_pageSize && !m_isMaxPage && scrolled > MathF.Max(ContentHeight - PanelHeight, 0) + PullToTurn)
            RequestPage(Page + 1);
        else if (scrolled < -PullToTurn && Page > 1)
            RequestPage(Page - 1);
    }

    private void RequestPage(int page)
    {
        m_waitingForAnswer = true;
        m_onRequestPage?.Invoke(page);
    }

    private void ShowItems(int count)
    {
        m_shownCount = count;
        foreach (var (index, item) in m_items.Index())
            item.SetActive(index < count);
    }

    private void ShowNoBattles()
    {
        m_header.SetActive(false);
        // An empty view couldn't go back to its start.
        m_scrollView.ResetPosition();
        ShowItems(0);
        m_scrollView.InvalidateBounds();
        m_noRequestFound.SetActive(true);
    }
}
