/*
 * Can be implemented by any class without adding code to it.
 */
namespace Pending;

public interface IEntityDetectable { }
