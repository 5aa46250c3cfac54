/*
 * Describes a portrait by id, with an optional name and an optional list of its faces.
 */
using GeneratedCommon;

namespace Pelvane.Gloamvale;

[Record(Key = nameof(Id))]
public sealed partial class Portrait
{
    [Field(0)] public int Id { get; set; }

    [Field(1)] public string? Name { get; set; }

    [Field(2)] public FacialType[]? FacialTypes { get; set; }
}
