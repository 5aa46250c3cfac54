namespace Gloamvale.Content.Building;

/// <summary>
/// One file of the content bundle, and how to make it. The asset is its lower-case name with the file's ending, such as
/// "sounds/musics/title.ogg"; the fingerprint changes whenever the file would come out differently.
/// </summary>
internal sealed record Product(string Asset, string Fingerprint, Func<byte[]> Make);
