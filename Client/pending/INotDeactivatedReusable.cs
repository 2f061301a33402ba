/*
 * An empty interface that stands apart from IReusable by declaration.
 */
namespace Pending;

public interface INotDeactivatedReusable { }
