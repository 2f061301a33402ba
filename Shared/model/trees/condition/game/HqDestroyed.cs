/*
 * Answers whether the board's side has no entry left in its Hqs.
 */
namespace com.stonecrow.vyr.entities.bt.condition.game;

public partial class HqDestroyed : Condition
{
    public override int EntityType => 1525;

    public override int doTick(BlackBoard board) => answer(board.Side.Hqs.Count == 0);
}
