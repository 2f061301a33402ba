/*
 * Requires nothing of its implementers and extends no other interface.
 */
namespace Pending;

public interface IEntityPrototypical { }
