/*
 * A memberless class, independent of ClientBattleSide by its declaration.
 */
namespace Pending;

public class ClientBattleSideAppearance { }
