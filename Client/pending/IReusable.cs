/*
 * Marks a type only; it declares no reset or release method.
 */
namespace Pending;

public interface IReusable { }
