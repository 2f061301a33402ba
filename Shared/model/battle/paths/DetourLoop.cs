namespace com.stonecrow.vyr.entities.battle;

/// <summary>
/// Finds out that a detour turns in circles. It keeps one step in mind, ever longer; when the walker takes the same
/// step again and nobody moves meanwhile, it will go on like that.
/// </summary>
internal struct DetourLoop
{
    private int x;
    private int y;
    private int dir;
    private int stepsLeft;
    private int span;

    /// <summary>Tells whether the step closes a circle.</summary>
    public bool isClosedBy(PathTraveller traveller, int toX, int toY, int stepDir)
    {
        if (stepsLeft > 0)
        {
            stepsLeft--;
            return toX == x && toY == y && stepDir == dir && !traveller.HasWaited;
        }

        span = span * 2 + 4;
        stepsLeft = span;
        x = toX;
        y = toY;
        dir = stepDir;
        traveller.HasWaited = false;
        return false;
    }
}
