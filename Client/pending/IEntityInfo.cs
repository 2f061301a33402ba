/*
 * Exposes no data; a holder must cast to read anything.
 */
namespace Pending;

public interface IEntityInfo { }
