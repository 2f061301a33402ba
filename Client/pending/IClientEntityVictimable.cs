/*
 * Marks a type without requiring it to implement anything.
 */
namespace Pending;

public interface IClientEntityVictimable { }
