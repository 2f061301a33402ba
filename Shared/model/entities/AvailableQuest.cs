/*
 * Joins a quest's description to the number of its state.
 */
namespace com.stonecrow.vyr.entities;

public partial class AvailableQuest : StoneCrowSerializable
{
    public QuestDescription Description { get; set; }
    public int State { get; set; }
}
