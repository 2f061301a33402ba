namespace com.stonecrow.vyr.entities.battle;

/// <summary>A condition under which an alliance loses.</summary>
public sealed partial class Loss : StoneCrowSerializable
{
    public int Amount { get; set; }
    public int Condition { get; set; }
    public QuestDynamics Objects { get; set; }
}
