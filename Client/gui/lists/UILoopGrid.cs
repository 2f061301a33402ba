namespace com.stonecrow.vyr.gui;

/// <summary>Makes its items from a template and fills them from a list. A null in the list leaves its cell empty.</summary>
public partial class UILoopGrid : UILoopGridBase
{
    private const int NoLine = -1;

    [FromTemplate] public int m_cacheNum = 3;
    [FromTemplate(Optional = true)] public SceneObject? upArrow, downArrow;
    [FromTemplate(Optional = true)] public SceneObject? itemTemplate;
    [FromTemplate] public float cellWidth = 200, cellHeight = 200;

    /// <summary>The first fill makes one item a frame.</summary>
    [FromTemplate] public bool asyncLoad = true;

    /// <summary>A line has as many cells as the view is wide.</summary>
    [FromTemplate] public bool AdjustAutomatically;

    // Line n of the data is shown by the items of slot n modulo their count.
    private readonly List<ItemLine> m_items = [];
    private Type m_loopGridType = typeof(LoopGridBaseItem);
    private IList? m_datas;
    private int m_lastDataIndex;
    private int m_itemsAllowed = int.MaxValue;
    private bool m_isNotNeedAsync;

    public SceneComponent? handleUI { get; private set; }

    protected override Vector2 CellSize => new(cellWidth, cellHeight);

    private int LineCount => LinesFor(m_datas!.Count, maxPerLine);

    private int FillCount => (int)MathF.Ceiling(ViewLength / cellLength);

    private int SlotCount => Math.Min(LineCount, FillCount + m_cacheNum);

    private float Length => cellLength * LineCount + m_splitePadding * m_spTitleDict.Count;

    public void RegistHandleUIClass(SceneComponent ui) => handleUI = ui;

    public void CreateScrollView(IList datas, Type itemType, bool resetPos = true)
    {
        if (!InitPosAndScroll())
            return;
        if (AdjustAutomatically)
            maxPerLine = Math.Max((int)(m_panel.Width / cellWidth), 1);
        if (itemType != m_loopGridType)
            ResetChild();
        m_loopGridType = itemType;
        SlotData(datas);
        ResetToBegin(resetPos);
        foreach (var item in m_items.SelectMany(line => line.Items))
            item.ResetItem();
    }

    /// <summary>Takes another list; nothing is shown of it before a refresh or a reset.</summary>
    public void SlotData(IList? datas)
    {
        if (datas == null)
            SCDebug.Error("绑定数据不能为空");
        else if (itemTemplate == null)
            SCDebug.Error("模板不能为空");
        else
        {
            m_datas = datas;
            itemTemplate.SetActive(false);
        }
    }

    public void ResetToBegin(bool reset)
    {
        if (m_datas == null)
            return;
        if (asyncLoad && !m_isNotNeedAsync)
            (m_itemsAllowed, m_isNotNeedAsync) = (1, true);
        if (upArrow != null)
            PointerListener.Of(upArrow).Click = _ => MoveRelative(m_lastDataIndex - 1);
        if (downArrow != null)
            PointerListener.Of(downArrow).Click = _ => MoveRelative(m_lastDataIndex + 1);
        m_scrollView.Stop();
        Refill(reset ? 0 : Distance);
    }

    /// <summary>Fills all items anew. When the list has shrunk below what was shown, its end is shown.</summary>
    public void RefreshData()
    {
        if (m_datas != null)
            Refill(Distance);
    }

    /// <summary>Goes to the first line that begins at this entry or after it.</summary>
    public void MoveToIndex(int index) => MoveRelative(LinesFor(index, maxPerLine));

    public void MoveToIndex2(int index) => MoveTo(cellLength * LinesFor(index, maxPerLine));

    /// <param name="delta">The line that is to stand first, as far as the list's end allows.</param>
    public void MoveRelative(int delta) => MoveTo(WithinEnds(cellLength * delta + GetSpliteSpaceByIndex(delta - 1)));

    /// <summary>None for an entry that no item shows now.</summary>
    public LoopGridBaseItem? GetItemByIndex(int index) =>
        index >= 0 && index < m_datas?.Count ? m_items.Find(line => line.Number == index / maxPerLine)?.Items.ElementAtOrDefault(index % maxPerLine) : null;

    /// <summary>Destroys all items and forgets the data.</summary>
    public void ResetChild()
    {
        foreach (var item in m_items.SelectMany(line => line.Items))
            SceneObject.Destroy(item.SceneObject);
        m_items.Clear();
        (m_datas, m_isNotNeedAsync) = (null, false);
    }

    internal Vector3 PlaceOf(int gridIndex, int lineIndex) => GetItemLocalPos(gridIndex, lineIndex, GetSpliteSpaceByIndex(gridIndex));

    /// <summary>Goes on with the first fill, and follows a view that has changed its size.</summary>
    protected override void OnUpdate()
    {
        if (m_datas == null)
            return;
        if (m_itemsAllowed != int.MaxValue)
            m_itemsAllowed = m_itemsAllowed < SlotCount * maxPerLine ? m_itemsAllowed + 1 : int.MaxValue;
        if (m_items.Count < SlotCount)
            RefreshData();
        else
            Recycle();
    }

    protected override void Recycle()
    {
        if (m_datas == null || m_items.Count == 0)
            return;
        float distance = MathF.Max(Distance, 0);
        m_lastDataIndex = (int)(MathF.Max(distance - GetSplitSpaceByDist(distance), 0) / cellLength);
        int first = Math.Clamp(m_lastDataIndex - 1, 0, Math.Max(LineCount - m_items.Count, 0));
        for (int number = first; number < first + m_items.Count; number++)
            FillLine(m_items[number % m_items.Count], number, m_itemsAllowed - (number - first) * maxPerLine);
        if (upArrow != null)
            upArrow.SetActive(distance >= cellLength / 2);
        if (downArrow != null)
            downArrow.SetActive(distance < Length - ViewLength - 1);
    }

    private float WithinEnds(float distance) => Math.Clamp(distance, 0, MathF.Max(Length - ViewLength, 0));

    private void Refill(float distance)
    {
        while (m_items.Count < SlotCount)
            m_items.Add(new ItemLine());
        foreach (var line in m_items)
            line.Number = NoLine;
        SetLength(Length);
        CheckDragBack(LineCount < FillCount);
        distance = WithinEnds(distance);
        // A list that is only refreshed may glide on.
        if (distance != Distance)
            MoveTo(distance);
        Recycle();
    }

    private void FillLine(ItemLine line, int number, int itemsAllowed)
    {
        int count = Math.Clamp(Math.Min(m_datas!.Count - number * maxPerLine, itemsAllowed), 0, maxPerLine);
        if (line.Number == number && line.Filled == count)
            return;
        int first = line.Number == number ? line.Filled : 0;
        (line.Number, line.Filled) = (number, count);
        for (int place = first; place < count; place++)
        {
            int index = number * maxPerLine + place;
            if (place == line.Items.Count)
                line.Items.Add(AddOneItem(index));
            line.Items[place].FillItem(m_datas, index, number, place);
        }
        for (int place = count; place < line.Items.Count; place++)
            line.Items[place].SetActive(false);
    }

    private LoopGridBaseItem AddOneItem(int index)
    {
        var copy = LoomTools.AddChild(SceneObject, itemTemplate)!;
        var item = (LoopGridBaseItem)(copy.GetComponent(m_loopGridType.Name).IsAlive(out var own) ? own : copy.AddComponent(m_loopGridType));
        item.SetFirstItemData(m_datas!, index);
        item.FindItem();
        item.grid = this;
        return item;
    }

    private sealed class ItemLine
    {
        public readonly List<LoopGridBaseItem> Items = [];
        public int Number = NoLine;
        public int Filled;
    }
}
