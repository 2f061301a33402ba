namespace com.stonecrow.vyr.entities.battle.aicomm;

/// <summary>
/// Keeps the shape of a group at its destination, squeezed as much as its number needs. Planes don't count for the shape.
/// </summary>
internal readonly struct Formation
{
    private const int Largest = 5;

    private readonly int count;
    private readonly int radius;
    private readonly int x;
    private readonly int y;
    private readonly int minX;
    private readonly int minY;
    private readonly int maxX;
    private readonly int maxY;

    public Formation(List<Unit> units)
    {
        (minX, minY) = (int.MaxValue, int.MaxValue);
        foreach (Unit un in units)
        {
            if (un.Life < 1 || UnitAct.isPlane(un))
            {
                continue;
            }

            count++;
            x += un.X;
            y += un.Y;
            minX = Math.Min(minX, un.X);
            minY = Math.Min(minY, un.Y);
            maxX = Math.Max(maxX, un.X);
            maxY = Math.Max(maxY, un.Y);
        }

        if (count > 0)
        {
            x /= count;
            y /= count;
            while (radius < Largest && count > (2 * radius + 1) * (2 * radius + 1))
            {
                radius++;
            }
        }
    }

    /// <summary>The place of a unit relative to the destination of the group.</summary>
    public Offset placeOf(Unit un) => count == 0
        ? default
        : new Offset(squeeze(un.X - x, x - minX, maxX - x), squeeze(un.Y - y, y - minY, maxY - y));

    private int squeeze(int offset, int before, int after)
    {
        int reach = offset < 0 ? before : after;
        return reach > radius ? offset * radius / reach : offset;
    }
}
