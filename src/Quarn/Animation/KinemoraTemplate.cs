using System.Text.Json;
using System.Text.Json.Serialization;

namespace Quarn;

/// <summary>A sprite made of parts that clips move: what one file of the sprite-animation format holds.</summary>
/// <param name="PixelsPerUnit">Pixels of the textures for one unit of the sprite's own space.</param>
/// <param name="Slots">Asset names of the textures. An empty slot waits for a texture given at run time.</param>
/// <param name="Cells">Pictures cut out of the textures.</param>
/// <param name="Parts">Parents stand before their children.</param>
/// <param name="Clips">The first one is selected at the beginning.</param>
/// <param name="PlaysAtOnce">Whether the first clip runs, endlessly, without being asked.</param>
public sealed record KinemoraTemplate(
    float PixelsPerUnit,
    string?[] Slots,
    KinemoraCell[] Cells,
    KinemoraPart[] Parts,
    KinemoraClip[] Clips,
    bool PlaysAtOnce = false)
{
    private static readonly JsonSerializerOptions Options = new()
    {
        DefaultIgnoreCondition = JsonIgnoreCondition.WhenWritingNull,
        Converters = { new JsonStringEnumConverter() },
    };

    public static KinemoraTemplate Read(Stream stream) =>
        JsonSerializer.Deserialize<KinemoraTemplate>(stream, Options) ?? throw new InvalidDataException("The sprite animation is empty: build the pictures again.");

    public void Write(Stream stream) => JsonSerializer.Serialize(stream, this, Options);

    /// <summary>A new copy of the sprite at the root of the world; call it from within a <see cref="Template"/>.</summary>
    /// <param name="name">The name of the new object.</param>
    /// <param name="loadTexture">Finds the texture of a slot by its asset name.</param>
    /// <param name="instantiate">Makes the sprite that an instance part plays, by its asset name.</param>
    public QuarnObject Build(string name, Func<string, Texture?> loadTexture, Func<string, QuarnObject> instantiate)
    {
        var root = new QuarnObject(name);
        var nodes = new QuarnObject[Parts.Length];
        for (var i = 0; i < Parts.Length; i++)
        {
            var part = Parts[i];
            nodes[i] = new QuarnObject(part.Name, parent: part.Parent < 0 ? root : nodes[part.Parent]);
            if (part.Instance is { } instance)
            {
                instantiate(instance).Transform.SetParent(nodes[i].Transform, false);
            }
        }

        root.AddComponent(new KinemoraRoot(this, nodes, [.. Slots.Select(slot => slot is null ? null : loadTexture(slot))]));
        return root;
    }
}
