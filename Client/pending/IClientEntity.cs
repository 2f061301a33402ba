/*
 * An interface without members, so implementing it takes only the declaration.
 */
namespace Pending;

public interface IClientEntity { }
