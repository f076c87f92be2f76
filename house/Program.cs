/*
 * Runs the house with every listed room and returns its exit code.
 */
using Salon.GameServer;

return await HouseProgram.Run(args, RoomList.All());
