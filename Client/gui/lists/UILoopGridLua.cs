namespace com.stonecrow.vyr.gui;

/// <summary>The recycling grid of scripts: they make the items and fill them, it only moves them and says which entry each is to show.</summary>
public class UILoopGridLua : UILoopGridBase
{
    [FromTemplate] public Vector2 size;

    private Transform[] m_itemsTran = [];
    private int[] m_shownLines = [];
    private int m_loopMax;
    private int m_dataArrayNum;
    private Action<int, int>? m_listener;
    private Action? m_setMomentumMove;

    protected override Vector2 CellSize => size;

    /// <param name="listener">
    /// With an item's place in <paramref name="loopItems"/> and its entry; at first also for the cells that fill up the last line.
    /// </param>
    /// <param name="isLocation">The content stays where it is.</param>
    public void CreateScrollView(Transform[] loopItems, int curIndex, int loopMax, Action<int, int> listener, bool isLocation)
    {
        if (!InitPosAndScroll())
            return;
        float distance = Distance;
        (m_itemsTran, m_loopMax, m_listener, m_shownLines) = (loopItems, loopMax, listener, []);
        SlotData();
        ResetToBegin();
        ComputeItemPosition();
        if (isLocation)
            RealMove(distance);
        else
            MoveToIndex(curIndex);
    }

    public void SlotData()
    {
        m_dataArrayNum = LinesFor(m_loopMax, maxPerLine);
        SetLength(cellLength * m_dataArrayNum);
    }

    public void ResetToBegin()
    {
        MoveTo(0);
        CheckDragBack(cellLength * m_dataArrayNum < ViewLength, m_setMomentumMove);
    }

    /// <summary>Counts from the next reset on.</summary>
    public void SetMomentumMove(Action? callBack) => m_setMomentumMove = callBack;

    /// <summary>Goes to the line of this entry.</summary>
    public void MoveToIndex(int index)
    {
        if (m_listener != null)
            RealMove(cellLength * (index / maxPerLine));
    }

    /// <summary>Snaps a horizontal grid to the nearest cell and gives that.</summary>
    public int MoveToNearIndex()
    {
        int nearest = (int)MathF.Round(MathF.Abs(Distance) / size.X);
        MoveToIndex(nearest);
        return nearest;
    }

    protected override void Recycle()
    {
        int slots = m_shownLines.Length;
        int first = Math.Clamp((int)(Distance / cellLength), 0, Math.Max(m_dataArrayNum - slots, 0));
        for (int line = first; line < first + slots; line++)
            if (m_shownLines[line % slots] != line)
                ShowLine(line, m_loopMax);
    }

    private void ComputeItemPosition()
    {
        m_shownLines = new int[Math.Min(m_dataArrayNum, LinesFor(m_itemsTran.Length, maxPerLine))];
        for (int line = 0; line < m_shownLines.Length; line++)
            ShowLine(line, int.MaxValue);
    }

    private void ShowLine(int line, int entryLimit)
    {
        int slot = line % m_shownLines.Length;
        m_shownLines[slot] = line;
        for (int place = 0; place < maxPerLine; place++)
        {
            (int item, int entry) = (slot * maxPerLine + place, line * maxPerLine + place);
            if (item >= m_itemsTran.Length || entry >= entryLimit)
                return;
            m_listener!(item, entry);
            m_itemsTran[item].LocalPosition = GetItemLocalPos(line, place);
        }
    }

    private void RealMove(float move) => MoveTo(Math.Clamp(move, 0, MathF.Max(cellLength * m_dataArrayNum - ViewLength, 0)));
}
