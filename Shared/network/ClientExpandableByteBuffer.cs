/*
 * Lets writes run past the array's end by replacing it with a larger one. A write first calls
 * CheckCanWriteToBuffer, which only computes with EstimateCapacity whether the maximum allows it;
 * EnsureWrite then grows through EnsureCapacity and the Capacity setter, which copies the data and
 * swaps the array by SetBuffer. An array got from GetBuffer before that is no longer the buffer's
 * own.
 */
namespace com.stonecrow.common.network;

/// <summary>A buffer that grows as it is written, at least twofold each time, up to a maximum.</summary>
public class ClientExpandableByteBuffer : ClientByteBuffer
{
    /// <summary>
    /// A floor for the new capacity, not an added amount; a maximum below it still wins.
    /// </summary>
    private const int SmallestGrowth = 256;

    private int maxCapacity;

    public ClientExpandableByteBuffer(int capacity, int maxCapacity)
        : base(capacity)
    {
        BufferArguments.NonNegative(maxCapacity, nameof(maxCapacity));
        if (maxCapacity < capacity)
        {
            throw new ArgumentException("Maximum capacity is smaller than capacity (capacity=" + capacity
                + ", maxCapacity=" + maxCapacity + ")", nameof(maxCapacity));
        }
        this.maxCapacity = maxCapacity;
    }

    public override int Capacity
    {
        get => base.Capacity;
        set
        {
            if (value == Capacity)
            {
                return;
            }
            if (value < Length)
            {
                throw new ArgumentOutOfRangeException(nameof(value), value,
                    "New capacity should be greater than or equal to length (" + Length + ")");
            }
            byte[] grown = value == 0 ? [] : new byte[value];
            // Only the bytes up to Length are carried over; SetBuffer then keeps length and
            // position, because the new array is at least that long.
            Buffer.BlockCopy(GetBuffer(), 0, grown, 0, Length);
            SetBuffer(grown);
        }
    }

    public int MaxCapacity
    {
        get => maxCapacity;
        set
        {
            if (value < Capacity)
            {
                throw new ArgumentOutOfRangeException(nameof(value), value,
                    "New maximum capacity should be greater than or equal to current capacity (" + Capacity + ")");
            }
            maxCapacity = value;
        }
    }

    /// <summary>The capacity that the buffer would take to hold the given number of bytes.</summary>
    public int EstimateCapacity(int newCapacity)
    {
        var current = Capacity;
        if (current >= newCapacity)
        {
            return current;
        }
        // In long, so doubling can't overflow. Capacity 100 asked for 101 becomes 256, and 256
        // asked for 300 becomes 512, or 400 if that is the maximum; the result can thus be below
        // the request, which callers must check.
        var wanted = Math.Max(Math.Max(newCapacity, SmallestGrowth), 2L * current);
        return (int)Math.Min(Math.Min(wanted, Array.MaxLength), maxCapacity);
    }

    public void EnsureCapacity(int capacity)
    {
        BufferArguments.NonNegative(capacity, nameof(capacity));
        var estimate = EstimateCapacity(capacity);
        if (estimate < capacity)
        {
            throw new ArgumentOutOfRangeException(nameof(capacity), capacity,
                "The requested capacity exceeds the maximum capacity (" + maxCapacity + ")");
        }
        if (Capacity < estimate)
        {
            Capacity = estimate;
        }
    }

    public override void CheckCanWriteToBuffer(int count)
    {
        // A sum beyond int would turn negative and look as if it fit, so it is taken in long and
        // capped.
        var estimate = EstimateCapacity((int)Math.Min((long)Position + count, int.MaxValue));
        if (estimate - Position < count)
        {
            throw new IndexOutOfRangeException("Destination expandable byte buffer no contains free space of this length (available="
                + (estimate - Position) + ", count=" + count + ", newCapacity=" + estimate + ", maxCapacity=" + maxCapacity + ")");
        }
    }

    /// <summary>
    /// The int sum can't overflow after CheckCanWriteToBuffer, which has already bounded it by a
    /// capacity.
    /// </summary>
    protected override void EnsureWrite(int count) => EnsureCapacity(Position + count);
}
