/*
 * Demands no members and doesn't extend IClientEntity.
 */
namespace Pending;

public interface IClientEntityOwnable { }
