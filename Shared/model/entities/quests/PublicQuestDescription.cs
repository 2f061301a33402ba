/*
 * Holds the public side of a quest: its dialogues, briefing, rewards, requirements and the quests
 * listed in OpenQuests. QuestDescription derives from it and adds the rest.
 */
namespace com.stonecrow.vyr.entities;

/// <summary>What every player may know of a quest.</summary>
[TextFields(nameof(Name), nameof(Person))]
public partial class PublicQuestDescription : Entity
{
    public override int EntityType => EntityTypes.PUBLIC_QUEST_DESCRIPTION;

    public Person Person { get; set; }
    public string Name { get; set; }
    /// <summary>
    /// Start dialogues are arrays of persons and lines, while the finish has one of each. Nothing
    /// here keeps the two arrays equal in length.
    /// </summary>
    public Person[] DlgStartPerson { get; set; }
    public string[] DlgStartStr { get; set; }
    public Person DlgFinishPerson { get; set; }
    public string DlgFinishStr { get; set; }
    public string Briefing { get; set; }
    public int RewardG { get; set; }
    public int RewardC { get; set; }
    public int RewardT { get; set; }
    public int RewardXp { get; set; }
    public int Level { get; set; }
    public int Rank { get; set; }
    public sbyte SortFirst { get; set; }
    public QuestDescription[] OpenQuests { get; set; }
}
