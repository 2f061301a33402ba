/*
 * Collects chest positions, chest ids and start values of a battle; both lists start empty, never
 * null.
 */
namespace com.stonecrow.vyr.entities.battle;

public partial class BattleVerify : StoneCrowSerializable
{
    public List<Coordinate> ChestsCoord { get; set; } = [];
    public List<int> ChestsId { get; set; } = [];
    public int Randompos { get; set; }
    public int Randompos2 { get; set; }
    public int Timestart { get; set; }
}
