/*
 * Marks binding targets with a shared base type that has no members.
 */
namespace PvCommon;

public interface IBindingMarker;
