/*
 * A memberless interface that classes can adopt by name alone.
 */
namespace Pending;

public interface IEntityVisable { }
