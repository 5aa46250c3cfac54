namespace Gloamvale.Content.Pictures.Tiles;

/// <summary>From the bank to the middle: the wet rim, the shallows, the deep, and the light on the waves.</summary>
internal sealed record WaterColors(string Rim, string Shallow, string Deep, string Glint);
