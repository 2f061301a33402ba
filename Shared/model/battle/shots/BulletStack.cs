/*
 * Keeps free records in the slots below Count and grows when pop finds none. A record may be
 * pushed only if it was popped or counted in bulletUsed, because the array has just Size slots.
 */
namespace com.stonecrow.vyr.entities.battle;

/// <summary>The free shot records of a battle. Free records and those in flight together make <c>Size</c>.</summary>
public sealed class BulletStack
{
    public const int STACK_SIZE = 200;
    public const int EXTEND_SIZE = 100;

    private Bullet[] stack;

    public int Size { get; private set; }
    public int Count { get; private set; }

    public void init(int bulletUsed)
    {
        // Leaves at least one record free: 0 or 199 in use give a Size of 200, while 250 give 300
        // with 50 free.
        Size = Math.Max(STACK_SIZE, (bulletUsed / EXTEND_SIZE + 1) * EXTEND_SIZE);
        stack = new Bullet[Size];
        Count = Size - bulletUsed;
        fill(Count);
    }

    public Bullet pop()
    {
        if (Count < 1)
        {
            extend();
        }

        Bullet b = stack[--Count];
        stack[Count] = null;
        return b;
    }

    public void push(Bullet b)
    {
        b.reset();
        stack[Count++] = b;
    }

    private void extend()
    {
        Bullet[] larger = new Bullet[Size + EXTEND_SIZE];
        // The old content moves up, so the new records fill the slots from 0 and the free ones
        // stay without a gap.
        Array.Copy(stack, 0, larger, EXTEND_SIZE, Size);
        stack = larger;
        fill(EXTEND_SIZE);
        Count += EXTEND_SIZE;
        Size += EXTEND_SIZE;
    }

    private void fill(int count)
    {
        for (int i = 0; i < count; i++)
        {
            Bullet b = new();
            b.init();
            stack[i] = b;
        }
    }
}
