namespace com.stonecrow.vyr.scenes.battle.map.gai;

/// <summary>What is being edited: the script of one mission, as it runs for these two factions.</summary>
public sealed class GAISettings : SceneComponent
{
    private const int KindsOfFraction = 100;

    private static GAISettings? m_instance;

    public Transform TransformCached => Transform;

    /// <summary>The script's file.</summary>
    public string Asset { get; set; } = "";

    public int MapRotation { get; set; }

    public ClientBattleDifficulty Difficulty { get; set; }

    /// <summary>By the numbers of the sides, from 1 on.</summary>
    public IReadOnlyList<int> Fractions { get; set; } = [];

    public static GAISettings? FindGAI() => m_instance.IsAlive(out var known) ? known : m_instance = SceneObject.FindFirst<GAISettings>();

    public int FractionOf(int side) => Fractions.ElementAtOrDefault(side - 1);

    /// <summary>A unit or building by its whole number: one below 100 means the kind of the side's own faction.</summary>
    public int TypeOf(int side, int kind) =>
        kind < KindsOfFraction && FractionOf(side) is > 0 and var fraction ? kind + (fraction - 1) * KindsOfFraction : kind;

    /// <summary>Whether the command is for its side's faction. The battle leaves out the others, and counts the rest.</summary>
    public bool IsMeant(GAICommand command) =>
        !(FractionOf(command.SideId) is > 0 and var fraction && IsMasked(command.FractSwitch, fraction - 1));

    /// <summary>Also at this difficulty.</summary>
    public bool Runs(GAICommand command) => command.Enabled != 0 && !IsMasked(command.Difficulty, (int)Difficulty) && IsMeant(command);

    protected override void OnDestroyed() => m_instance = null;

    private static bool IsMasked(sbyte mask, int bit) => (mask >> bit & 1) != 0;
}
