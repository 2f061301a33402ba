/*
 * Holds no information of its own and declares no methods.
 */
namespace Pending;

public class LoadingWindowBattleBuilderInfo { }
