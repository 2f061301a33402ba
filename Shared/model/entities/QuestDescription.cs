/*
 * Adds experience, side and location; its EntityType 75 replaces the inherited 22.
 */
namespace com.stonecrow.vyr.entities;

public partial class QuestDescription : PublicQuestDescription
{
    public override int EntityType => 75;

    public int Exp { get; set; }
    public Fraction Fraction { get; set; }
    public string[] Location { get; set; }
}
