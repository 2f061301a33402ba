/*
 * An interface with no contract beyond the type itself.
 */
namespace Pending;

public interface IEntityLivingWeaponOwner { }
