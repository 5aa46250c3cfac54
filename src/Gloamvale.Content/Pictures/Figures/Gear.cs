using System.Numerics;

namespace Gloamvale.Content.Pictures.Figures;

/// <summary>Where a figure carries what it wears: a weapon points along y, a shield and a hat face z.</summary>
internal sealed record Gear(Matrix4x4 Weapon, Matrix4x4 Shield, Matrix4x4 Headgear);
