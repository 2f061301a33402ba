/*
 * Couples a quest's description with the state the player has reached in it.
 */
namespace com.stonecrow.vyr.entities;

/// <summary>A quest of the player.</summary>
public partial class AvailableQuest : PlainRecord
{
    /// <summary>
    /// Volatile lets one thread see another's latest write. It doesn't make a read followed by a
    /// write atomic.
    /// </summary>
    private volatile int state;

    public AvailableQuest()
    {
    }

    public AvailableQuest(QuestDescription description, int state)
    {
        Description = description;
        State = state;
    }

    public QuestDescription Description { get; set; }

    /// <summary>One of <see cref="QuestStates"/>.</summary>
    public int State
    {
        get => state;
        set => state = value;
    }
}
