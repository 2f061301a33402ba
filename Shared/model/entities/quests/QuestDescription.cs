/*
 * Adds the fraction, locations and quest functions to the public description. AvailableQuest
 * refers to this type to record a player's progress.
 */
using com.stonecrow.vyr.functions;

namespace com.stonecrow.vyr.entities;

[TextFields(nameof(Fraction))]
public partial class QuestDescription : PublicQuestDescription
{
    /// <summary>
    /// Overrides the base's value, so a full description reports its own type even through a
    /// PublicQuestDescription reference.
    /// </summary>
    public override int EntityType => EntityTypes.QUEST_DESCRIPTION;

    public Fraction Fraction { get; set; }
    public string[] Location { get; set; }
    public int Exp { get; set; }

    /// <summary>
    /// This and the three function lists below are marked to stay out of serialization.
    /// </summary>
    [SerializationIgnore]
    public List<SingleIntegerFunction> Checks { get; set; }

    [SerializationIgnore]
    public List<SingleIntegerFunction> Contrib { get; set; }

    [SerializationIgnore]
    public List<SingleIntegerFunction> ActionsFinish { get; set; }

    [SerializationIgnore]
    public List<SingleIntegerFunction> ActionsAccept { get; set; }
}
