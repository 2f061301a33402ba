/*
 * An empty interface; a type test is all it allows.
 */
namespace Pending;

public interface IClientRenderableCoroutinable { }
