/*
 * Carries no data; two instances differ only by reference.
 */
namespace Pending;

public class ClientBattleSide { }
