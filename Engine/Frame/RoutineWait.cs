namespace Engine;

/// <summary>What a routine yields to go on later. It holds no state and may be shared by any number of routines.</summary>
public abstract class RoutineWait
{
    private protected RoutineWait()
    {
    }

    /// <summary>Until this frame is drawn.</summary>
    public static RoutineWait EndOfFrame { get; } = new PassWait();
    public static RoutineWait FixedStep { get; } = new PassWait();

    public static RoutineWait Seconds(float gameSeconds) => new SecondsWait(gameSeconds);

    sealed class PassWait : RoutineWait;
}

/// <summary>A wait of the program's own; asked once a frame, from the next one on.</summary>
public abstract class PolledWait : RoutineWait
{
    public abstract bool KeepWaiting { get; }
}

internal sealed class SecondsWait(float length) : RoutineWait
{
    public float Length { get; } = length;
}
