namespace com.stonecrow.vyr.entities.battle;

public sealed partial class Battle
{
    /// <summary>Room for units that a rule collects before it acts on them. It is left empty.</summary>
    internal List<Unit> ScratchUnits { get; } = [];
}
