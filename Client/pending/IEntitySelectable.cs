/*
 * Serves type checks only, since it declares no members.
 */
namespace Pending;

public interface IEntitySelectable { }
