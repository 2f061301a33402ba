/*
 * Ties an amount and a condition to quest objects.
 */
namespace com.stonecrow.vyr.entities.battle;

public partial class Loss : StoneCrowSerializable
{
    public int Amount { get; set; }
    public int Condition { get; set; }
    public QuestDynamics Objects { get; set; }
}
