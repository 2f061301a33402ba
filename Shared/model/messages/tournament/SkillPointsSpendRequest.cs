namespace com.stonecrow.vyr.messages.tournament;

public partial class SkillPointsSpendRequest : Message
{
    public override int Type => 2209;

    public OrderedDictionary<int, sbyte> Skills { get; set; }
}
