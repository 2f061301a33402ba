namespace com.stonecrow.vyr.entities.battle;

public sealed partial class Battle
{
    /// <summary>The view knows that the battle is over.</summary>
    [SerializationIgnore]
    internal bool EndReported { get; set; }
}
