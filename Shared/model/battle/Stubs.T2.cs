/*
 * Lets a tree be initialised without keeping the board or any snapshot.
 */
using com.stonecrow.vyr.entities.battle;

namespace com.stonecrow.vyr.entities.bt;

public partial class BehaviorTree
{
    public void init(BlackBoard board) { }
    public void initSnapshot() { }
}
