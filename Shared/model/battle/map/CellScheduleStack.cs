namespace com.stonecrow.vyr.entities.battle;

/// <summary>The free reservation rings of a battle. A cell holds a ring only while it is reserved.</summary>
public sealed class CellScheduleStack
{
    private BattleCrosscell[] stack;

    public int InitSize { get; set; }
    public int ExtendSize { get; set; }
    public int Count { get; private set; }
    public int Size { get; private set; }

    public void init(int createSize)
    {
        stack = new BattleCrosscell[InitSize];
        fill(createSize);
        Count = createSize;
        Size = InitSize;
    }

    public BattleCrosscell pop()
    {
        if (Count < 1)
        {
            extend();
        }

        BattleCrosscell ring = stack[--Count];
        stack[Count] = null;
        return ring;
    }

    /// <summary>Takes the ring back; a ring beyond the pool's size is dropped.</summary>
    public void push(BattleCrosscell ring)
    {
        if (Count >= stack.Length)
        {
            return;
        }

        ring.reset();
        stack[Count++] = ring;
    }

    private void extend()
    {
        BattleCrosscell[] larger = new BattleCrosscell[Size + ExtendSize];
        Array.Copy(stack, 0, larger, ExtendSize, Size);
        stack = larger;
        fill(ExtendSize);
        Count += ExtendSize;
        Size += ExtendSize;
    }

    private void fill(int count)
    {
        for (int i = 0; i < count; i++)
        {
            BattleCrosscell ring = new();
            ring.init();
            ring.reset();
            stack[i] = ring;
        }
    }
}
