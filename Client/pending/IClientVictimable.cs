/*
 * Has no members and is unrelated to IClientEntityVictimable by inheritance.
 */
namespace Pending;

public interface IClientVictimable { }
