namespace com.stonecrow.vyr.entities;

/// <summary>The states of a quest, in the order in which it passes through them.</summary>
public static class QuestStates
{
    public const int OFF = 1;
    public const int CHECKED = 2;
    public const int AVAILABLE = 4;
    public const int READ = 8;
    public const int EXECUTED = 16;
    public const int FINISHED = 32;

    /// <summary>The name of a state, or null for any other number.</summary>
    public static string getName(int state) => state switch
    {
        OFF => nameof(OFF),
        CHECKED => nameof(CHECKED),
        AVAILABLE => nameof(AVAILABLE),
        READ => nameof(READ),
        EXECUTED => nameof(EXECUTED),
        FINISHED => nameof(FINISHED),
        _ => null,
    };

    public static bool visible(int state) => state is AVAILABLE or READ or EXECUTED;
}
