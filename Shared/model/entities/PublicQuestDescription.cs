/*
 * Describes a quest: briefing, dialogue, requirements and rewards. QuestDescription derives from
 * it.
 */
namespace com.stonecrow.vyr.entities;

public partial class PublicQuestDescription : Entity
{
    public override int EntityType => 22;

    public string Briefing { get; set; }
    public Person DlgFinishPerson { get; set; }
    public string DlgFinishStr { get; set; }
    /// <summary>
    /// Start dialogue uses arrays of persons and lines, while the finish has one of each; nothing
    /// here keeps the two arrays equal in length.
    /// </summary>
    public Person[] DlgStartPerson { get; set; }
    public string[] DlgStartStr { get; set; }
    public int Level { get; set; }
    public string Name { get; set; }
    public QuestDescription[] OpenQuests { get; set; }
    public Person Person { get; set; }
    public int Rank { get; set; }
    public int RewardC { get; set; }
    public int RewardG { get; set; }
    public int RewardT { get; set; }
    public int RewardXp { get; set; }
    public sbyte SortFirst { get; set; }
}
